const path = require('node:path')

const aliases = { src: '@', backend: '@backend', e2e: '@e2e', test: '@test', walks: '@walks' }

/** "src/accounts" for all that lies below it; a file beside the features has their folder. */
const featureOf = (file) => path.posix.dirname(file).split('/').slice(0, 2).join('/')

const isInside = (feature, target) => feature === '.' || `${target}/`.startsWith(`${feature}/`)

function aliased(target) {
  const [top, ...rest] = target.split('/')
  return aliases[top] && [aliases[top], ...rest].join('/')
}

const MODULE_NAMES = [
  ':matches(ImportDeclaration, ExportNamedDeclaration, ImportExpression) > Literal',
  'CallExpression[callee.name="require"] > Literal',
  'CallExpression[callee.object.name="jest"] > Literal',
].join(', ')

/** An import that leaves its feature uses an alias; one that stays in it is relative. */
module.exports = {
  meta: { fixable: 'code', messages: { rewrite: "Import this as '{{wanted}}'." } },
  create(context) {
    const file = path.relative(context.cwd, context.filename).replaceAll(path.sep, '/')
    const folder = path.posix.dirname(file)

    function targetOf(name) {
      if (name.startsWith('.')) return path.posix.join(folder, name)
      const top = Object.keys(aliases).find((one) => name.startsWith(`${aliases[one]}/`))
      return top && name.replace(aliases[top], top)
    }

    function spell(target) {
      if (!isInside(featureOf(file), target)) return aliased(target)
      return path.posix.relative(folder, target).replace(/^(?!\.)/, './')
    }

    return {
      [MODULE_NAMES](node) {
        const target = typeof node.value === 'string' && targetOf(node.value)
        const wanted = target && spell(target)
        if (!wanted || wanted[0] === node.value[0]) return
        const fix = (fixer) => fixer.replaceText(node, `'${wanted}'`)
        context.report({ node, messageId: 'rewrite', data: { wanted }, fix })
      },
    }
  },
}
