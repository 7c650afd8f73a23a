export function addButtonTitle(isPrevDate: boolean, steps = 0) {
  if (!isPrevDate) return 'Add an activity'
  return steps > 0 ? 'Add other activities' : 'Add manually'
}
