/**
 * Sends a request that changes something. If it fails, perhaps only its response was lost: `isDone`
 * then asks the back end whether the change was made. If so, the request counts as successful.
 */
export async function verifyOnFailure<Response>(
  send: () => Promise<Response>,
  isDone: () => Promise<boolean>,
): Promise<Response | undefined> {
  try {
    return await send()
  } catch (error) {
    if (await isDone().catch(() => false)) return undefined
    throw error
  }
}
