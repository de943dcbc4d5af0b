import { configure } from '@testing-library/react'

// Without the page's markup, which hides the message.
configure({ getElementError: (message) => new Error(message ?? undefined) })

// Answers of the sandbox and animations may draw at any time, as in the app: no need to warn of it.
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))
