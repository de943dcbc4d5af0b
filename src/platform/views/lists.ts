/** Phones do so by themselves. */
export function drawWhileScrolling() {}
