// Node takes longer to free a worker's large heap than Jest waits for the worker to end. This skips
// the freeing, and hides no leak: the event comes only when nothing is left to run.
process.once('beforeExit', () => process.exit())

// The kinds of message that Jest sends to a worker.
const [WORK, END] = [1, 2]

// A worker that was renewed for its memory, and got no more work, would load all of Jest only to end.
process.on('message', function endIfUnused([kind]) {
  if (kind === END) process.exit()
  if (kind === WORK) process.off('message', endIfUnused)
})
