export const GamePlayMode = { DEMO: 'D', PLAY: 'M' } as const

export type GamePlayMode = (typeof GamePlayMode)[keyof typeof GamePlayMode]
