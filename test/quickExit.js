// Node takes longer to free a worker's large heap than Jest waits for the worker to end. This skips
// the freeing, and hides no leak: the event comes only when nothing is left to run.
process.once('beforeExit', () => process.exit())
