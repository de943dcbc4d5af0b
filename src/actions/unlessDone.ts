/**
 * Sends what changes something. A request that fails may have been carried out, its answer alone got
 * lost: `isDone` asks the back end, and where that says so the request counts as answered.
 */
export async function unlessDone<Answer>(
  send: () => Promise<Answer>,
  isDone: () => Promise<boolean>,
): Promise<Answer | undefined> {
  try {
    return await send()
  } catch (error) {
    if (await isDone().catch(() => false)) return undefined
    throw error
  }
}
