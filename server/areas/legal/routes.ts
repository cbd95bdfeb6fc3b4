import { readFileSync } from 'node:fs'
import type { FastifyInstance } from 'fastify'

const read = (name: string) => readFileSync(new URL(name, import.meta.url), 'utf8')

/** For installations without a website. The app shows them in a frame, from whatever address. */
export function serveLegalPages(app: FastifyInstance) {
  for (const name of ['privacy', 'terms']) {
    const page = read('./page.html').replace('<main>', `<main>\n${read(`./${name}.html`)}`)
    app.get(`/legal/${name}`, (_, reply) =>
      reply
        .type('text/html; charset=utf-8')
        .header('content-security-policy', "default-src 'none'; style-src 'unsafe-inline'")
        .send(page),
    )
  }
}
