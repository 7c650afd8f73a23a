import { lateService, startLateServices } from './lateService'

type Diary = { write: (entry: string) => void }

const settled = () => new Promise((resolve) => setTimeout(resolve, 100))

test('calls wait for the first screen, and are made in their order, one after the other', async () => {
  const written: string[] = []
  const load = jest.fn(async () => ({
    write: async (entry: string) => {
      await new Promise((resolve) => setTimeout(resolve, entry === 'slow' ? 2 : 0))
      written.push(entry)
    },
  }))
  const diary = lateService<Diary>({ operations: ['write'], load })
  diary.write('slow')
  diary.write('quick')
  await settled()
  expect(load).not.toHaveBeenCalled()

  startLateServices()
  diary.write('last')
  await settled()
  expect(written).toEqual(['slow', 'quick', 'last'])
})

test('a service that did not load is tried again by the next call', async () => {
  const write = jest.fn()
  const onFailure = jest.fn()
  const load = jest.fn(async () => ({ write })).mockRejectedValueOnce(new Error('offline'))
  const diary = lateService<Diary>({ operations: ['write'], load, onFailure })
  await settled()
  expect(onFailure).toHaveBeenCalledWith(new Error('offline'))

  diary.write('again')
  await settled()
  expect(write.mock.calls).toEqual([['again']])
})
