export const SharedInstance: { csrf?: string } = {}
