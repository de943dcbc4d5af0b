/** The app's store, as the sandbox's build hands it to the page. */
declare const appStore: typeof import('../src/store/store').default
