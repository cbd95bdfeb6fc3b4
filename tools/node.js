// Lets plain Node run the parts of the app that need no screen:
//   node --import ./tools/node.js file.ts
// It resolves "#/" and imports without an extension, and gives every device facility its stand-in.
import { existsSync } from 'node:fs'
import { registerHooks } from 'node:module'
import { fileURLToPath } from 'node:url'

const src = new URL('../src/', import.meta.url)
// A facility of the device comes before its `index.ts`, which asks for a phone.
const endings = ['', '.ts', '/standIn.ts', '/index.ts']

function locate(specifier, parentURL) {
  const base = specifier.startsWith('#/')
    ? new URL(specifier.slice(2), src)
    : new URL(specifier, parentURL)
  return endings
    .map((ending) => new URL(base.href + ending))
    .find((url) => /\.\w+$/.test(url.pathname) && existsSync(fileURLToPath(url)))
}

registerHooks({
  resolve(specifier, context, next) {
    const own = specifier.startsWith('#/') || specifier.startsWith('.')
    const isPackage = context.parentURL?.includes('/node_modules/')
    const found = own && !isPackage && locate(specifier, context.parentURL)
    if (found) return next(found.href, context)
    // Its package doesn't list its files, so Node finds them by their whole names only (dayjs 1.11).
    return next(/^dayjs\/[\w/-]+$/.test(specifier) ? `${specifier}.js` : specifier, context)
  },
})
