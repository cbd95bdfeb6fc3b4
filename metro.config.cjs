const { existsSync } = require('node:fs')
const { basename, resolve } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

config.transformer.getTransformOptions = async () => ({
  transform: {
    // The default of Expo's own options, which these replace. Tree shaking needs it (Expo 58).
    experimentalImportSupport: true,
    // A module runs when it is first used, so the first screen does not wait for what it does not show.
    inlineRequires: true,
  },
})

// Expo runs a module at once when anything beneath it claims a side effect, and through a barrel that
// is nearly everything (Expo 58). Here only a bare `import` does, as in the bundles for phones.
const serialize = config.serializer.customSerializer
config.serializer.customSerializer = (entry, preModules, graph, options) => {
  for (const each of graph.dependencies.values()) {
    each.sideEffects = null
    if (hasLateBareImport(each)) throw new Error(`${each.path}: a bare import has to come first.`)
    dropWorkletTexts(each)
  }
  return serialize(entry, preModules, graph, options)
}

/** Only tree shaking keeps them, so the bundles for phones have none here. */
const statementsOf = ({ output }) => output[0].data.ast?.program.body ?? []

/** Expo's tree shaking judges all imports of a file by the first, and would drop this one (Expo 58). */
function hasLateBareImport(file) {
  const areBare = statementsOf(file)
    .filter(({ type }) => type === 'ImportDeclaration')
    .map(({ specifiers }) => specifiers.length === 0)
  return areBare.indexOf(true) > 0
}

/**
 * Phones run the text of a worklet on a thread of its own, browsers the function itself. Its plugin
 * can leave the text out, but Expo's preset doesn't let that option through (Expo 58).
 */
function dropWorkletTexts(file) {
  for (const { declarations: [text] = [] } of statementsOf(file)) {
    if (/^_worklet_\d+_init_data/.test(text?.id.name)) text.init = { type: 'NullLiteral' }
  }
}

// The web build brings smaller icon fonts: tools/webApp/icons.ts.
const { TRIMMED_ICONS } = process.env

function replacementOf(name, platform) {
  if (platform !== 'web') return undefined
  if (/^\.\.?\/utils\/measureLayout$/.test(name))
    return resolve('src/ui/lists/measureLayout.web.ts')
  if (!TRIMMED_ICONS || !/\/(Fonts|glyphmaps)\//.test(name)) return undefined
  const trimmed = resolve(TRIMMED_ICONS, basename(name))
  return existsSync(trimmed) ? trimmed : undefined
}

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, replacementOf(name, platform) ?? name, platform)

module.exports = config
