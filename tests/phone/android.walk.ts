import { walkThrough } from './walkThrough.ts'

walkThrough('android')
