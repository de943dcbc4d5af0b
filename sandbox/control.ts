import type { SandboxRequest } from './http.ts'

/** What goes wrong on purpose for the paths that hold a text. */
export type Fault = {
  /** A part of the address: "/loyalty/management/health" or "remote-config". */
  path: string
  method?: string
  status?: number
  body?: unknown
  delayMs?: number
  /** The answer goes out once this has settled. */
  until?: Promise<unknown>
  /** Ends the connection without an answer. */
  cut?: boolean
  /** Carries the request out, and then ends the connection: the answer gets lost. */
  lost?: boolean
  /** How many requests the fault hits; without a number all, until the faults are cleared. */
  times?: number
}

export type LoggedRequest = Pick<SandboxRequest, 'method' | 'url' | 'path' | 'headers' | 'body'>

/** The faults in force and the requests seen: tests set the one and read the other. */
export class Control {
  requests: LoggedRequest[] = []
  private faults: Fault[] = []

  addFault(fault: Fault) {
    this.faults.push({ ...fault })
  }

  clearFaults() {
    this.faults = []
  }

  reset() {
    this.requests = []
    this.clearFaults()
  }

  log({ method, url, path, headers, body }: SandboxRequest) {
    this.requests.push({ method, url, path, headers, body })
    if (this.requests.length > 2000) this.requests.shift()
  }

  /** The fault that hits this request, counted down. */
  takeFault({ method, url }: SandboxRequest): Fault | undefined {
    const fault = this.faults.find(
      (one) => url.includes(one.path) && (!one.method || one.method === method),
    )
    if (fault?.times !== undefined && --fault.times <= 0) {
      this.faults = this.faults.filter((one) => one !== fault)
    }
    return fault
  }
}
