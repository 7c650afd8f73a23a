/** What people type and backends send: nothing in it is a key, a placeholder or a tag. */
export const typedTexts = [
  'app.general.today',
  'Took {{count}} of <b>2</b>, then </b> slept & felt 100 % better {{',
  'Pneumonoultramicroscopicsilicovolcanoconiosis-and-hydroxychloroquine-200-mg',
  'Family 👩‍👩‍👧‍👦 came, mood 🙂→😄, flag 🏴󠁧󠁢󠁳󠁣󠁴󠁿',
  'أخذت الدواء في الساعة 8 صباحا',
  'Dr. כהן called at 09:30 (twice)',
  'First line\nsecond line\n\n  indented line',
]
