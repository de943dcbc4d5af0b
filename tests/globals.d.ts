/** The app's store, as the sandbox's build hands it to the page. */
declare const appStore: typeof import('../src/store/store').default

/** How a page in a web view talks to the app. */
declare const ReactNativeWebView: { postMessage: (text: string) => void }
