export interface FilePartOptions {
  type?: string;
  name?: string;
}

/** The file at a local address, as `fetch` takes it in a `FormData`. */
export type FilePart = (uri: string, options: FilePartOptions) => Blob;
