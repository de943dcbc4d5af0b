import { createReportQueue } from './reportQueue'

// Nothing is installed in a browser. What a phone would report goes to the analytics URL.
const queue = createReportQueue('ANALYTICS_URL')

export const attribution: (typeof import('./attribution'))['attribution'] = {
  init(options, onSuccess) {
    queue.add({ attribution: 'init', options })
    onSuccess()
  },
  logEvent: (name, values) => queue.add({ attribution: name, values }),
  setUninstallToken: (token) => queue.add({ attribution: 'uninstall token', token }),
}
