/** A record, or an empty one while there is none; any field that it always has tells which. */
export type OrEmpty<Loaded> = Loaded | { [Field in keyof Loaded]?: undefined }
