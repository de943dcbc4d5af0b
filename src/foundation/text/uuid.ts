import { uuid } from 'expo'

export const uuid4 = () => uuid.v4()

/** Always returns the same UUID for the same name and namespace. */
export const uuid5 = (name: string, namespace: string) => uuid.v5(name, namespace)
