export type RewardCategory = { id: number | string; name: string }
