/** Phones already render rows while a list scrolls. */
export function renderWhileScrolling() {}
