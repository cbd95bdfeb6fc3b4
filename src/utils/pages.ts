/**
 * The backend's interface answers no pages. The networks of gyms and hotels put their login page in
 * place of any answer, and call that a success.
 */
export const isPage = ({ headers }: Response) =>
  headers.get('content-type')?.startsWith('text/html') ?? false
