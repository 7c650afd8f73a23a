/* global afterAll */
// A toast or a throttled button leaves a timer of some seconds, which would keep Jest's worker alive.
const timers = []

for (const name of ['setTimeout', 'setInterval']) {
  const start = globalThis[name]
  globalThis[name] = (...parameters) => {
    const timer = start(...parameters)
    timers.push(timer)
    return timer
  }
}

const end = clearTimeout
afterAll(() => timers.forEach((timer) => end(timer)))
