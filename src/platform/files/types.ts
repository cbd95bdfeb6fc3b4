export interface FileEntry {
  uri: string
  name: string
  type?: string
}

export interface Files {
  /** Gives the file's address; an earlier file of that name is replaced. */
  write(name: string, text: string): Promise<string>
  readBase64(uri: string): Promise<string>
  /** What a multipart body takes for a file. */
  formFile(entry: FileEntry): Promise<Blob>
}
