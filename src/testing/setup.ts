import { cleanup, configure } from '@testing-library/react'

// Without the page's markup, which hides the message.
configure({ getElementError: (message) => new Error(message ?? undefined) })

afterEach(cleanup)
