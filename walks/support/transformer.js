/* global __filename */
const { createHash } = require('node:crypto')
const { readFileSync } = require('node:fs')
const { relative } = require('node:path')
const babelJest = require('babel-jest')

/** Jest cannot run import(); Metro can. */
const importAsRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (path.node.callee.type !== 'Import') return
      path.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`,
      )
    },
  },
})

const hash = (...texts) => createHash('sha1').update(texts.join('\0')).digest('hex')

const tools = hash(
  readFileSync(__filename),
  ...['babel-preset-expo', 'react-native-worklets'].map(
    (name) => require(`${name}/package.json`).version,
  ),
)

/** Compiles for one phone as Metro does: a module runs when something of it is first used. */
exports.createTransformer = ({ platform }) => ({
  process: babelJest.createTransformer({
    configFile: false,
    caller: { name: 'metro', bundler: 'metro', platform },
    presets: [['babel-preset-expo', { lazyImports: () => true }]],
    plugins: [importAsRequire],
  }).process,
  // Compiling the libraries takes minutes, so it outlives other checkouts and edits of the config.
  getCacheKey: (source, path, { config }) =>
    hash(tools, platform, relative(config.rootDir, path), source),
})
