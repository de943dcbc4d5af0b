import { uuid } from 'expo'

/** A random UUID. */
export const uuid4 = () => uuid.v4()

/** The UUID of a name within a namespace, always the same for the same two. */
export const uuid5 = (name: string, namespace: string) => uuid.v5(name, namespace)
