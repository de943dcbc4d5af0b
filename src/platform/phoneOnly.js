// Libraries that can do without this one look for it in a `try` block.
throw new Error('This library is not part of the browser build.')
