import { walkThrough } from './walkThrough.ts'

walkThrough('ios')
