import type { Grade, LogType } from '@/tracking/log/types'

/** The name, the lowest grade that is dangerous if any is, and what the lists add in brackets. */
type Symptom = [name: string, dangerFrom?: Grade, comment?: string]

const symptoms: Symptom[] = [
  ['Abdominal pain', 3],
  ['Anxiety', 4],
  ['Appetite loss', 4],
  ['Back pain', 4],
  ['Balance difficulties', 3],
  ['Bleeding', 2],
  ['Bloating'],
  ['Blurred vision', 3],
  ['Bone pain', 4],
  ['Breathlessness', 2],
  ['Bruising', 3],
  ['Chest pain', 1],
  ['Chills', 3],
  ['Confusion', 2],
  ['Constipation', 3],
  ['Cough', 4],
  ['Diarrhoea', 3],
  ['Difficulty concentrating'],
  ['Difficulty swallowing', 3],
  ['Dizziness', 3],
  ['Dry mouth'],
  ['Dry skin'],
  ['Fatigue', 4],
  ['Hair loss'],
  ['Hand-foot syndrome', 3, 'sore, red palms or soles'],
  ['Headache', 3],
  ['Hearing changes', 4],
  ['Heartburn'],
  ['Hot flushes'],
  ['Insomnia'],
  ['Itching', 4],
  ['Joint pain', 4],
  ['Low mood', 4],
  ['Memory problems'],
  ['Mouth sores', 3],
  ['Muscle pain', 4],
  ['Nail changes'],
  ['Nausea', 3],
  ['Neuropathy', 3, 'numbness or tingling'],
  ['Night sweats'],
  ['Pain', 3],
  ['Palpitations', 2],
  ['Rash', 3],
  ['Seizure', 1],
  ['Sore throat', 3],
  ['Swelling', 3, 'arms or legs'],
  ['Taste changes'],
  ['Urinary problems', 3],
  ['Vomiting', 3],
  ['Watery eyes'],
]

const gradeTexts: [Grade, string][] = [
  [4, 'Very severe: I can’t look after myself'],
  [3, 'Severe: it stops most of my daily activities'],
  [2, 'Moderate: it limits some of my daily activities'],
  [1, 'Mild: I notice it, but can carry on as usual'],
  [0, 'None: I don’t have this symptom'],
]

export const identifierOf = (name: string) => name.toUpperCase().replace(/\W+/g, '_')

const FIRST_ID = 101

export const symptomTypes = symptoms.map(
  ([name, dangerFrom = Infinity, comment], index): LogType => ({
    logTypeId: FIRST_ID + index,
    identifier: identifierOf(name),
    name,
    comment,
    logClass: 'SYMPTOMS',
    levels: gradeTexts.map(([id, about]) => ({ id, about, isDanger: id >= dangerFrom })),
  }),
)
