import type { Text } from './text'

/** Articles on eating and drinking. */
export const food: Text[] = [
  {
    header: 'A warming carrot soup',
    snippet: 'Soft, mild and easy to freeze in small portions.',
    author: 'The Kind Kitchen',
    picture: 'bowl',
    tags: ['RECIPE', 'NUTRITION'],
    tips: [
      'Soften an onion and a few carrots in a little oil.',
      'Cover with stock and simmer until tender.',
      'Blend, and stir in a spoonful of cream.',
    ],
  },
  {
    header: 'Eating when you feel sick',
    snippet: 'Small, plain and often is easier than three full meals.',
    author: 'The Kind Kitchen',
    picture: 'tea',
    tags: ['NAUSEA', 'NUTRITION', 'CHEMOTHERAPY'],
    tips: [
      'Keep dry crackers within reach.',
      'Cold food smells less than hot.',
      'Call your team if you cannot keep drinks down.',
    ],
  },
  {
    header: 'When food tastes different',
    snippet: 'Treatment can change familiar flavours for a while.',
    author: 'The Kind Kitchen',
    picture: 'fruit',
    tags: ['NUTRITION', 'CHEMOTHERAPY'],
    tips: [
      'Try herbs that are new to you.',
      'Wooden cutlery may help with a metallic taste.',
      'Come back to old favourites later.',
    ],
  },
  {
    header: 'Sip by sip',
    snippet: 'Ways to keep drinking when a whole glass feels like too much.',
    author: 'The Kind Kitchen',
    picture: 'tea',
    tags: ['NAUSEA', 'NUTRITION'],
    tips: [
      'Keep a small cup beside you.',
      'Ice lollies and jelly count too.',
      'Follow any limit that your team has given you.',
    ],
  },
  {
    header: 'Porridge three ways',
    snippet: 'A gentle breakfast that takes well to whatever you fancy.',
    author: 'The Kind Kitchen',
    picture: 'bowl',
    tags: ['RECIPE', 'NUTRITION'],
    tips: [
      'Stir in mashed banana and cinnamon.',
      'Top it with stewed apple.',
      'Add a spoonful of smooth nut butter.',
    ],
  },
  {
    header: 'Is there a miracle diet?',
    snippet: 'No single food cures cancer. Eating enough, and enjoying it, matters more.',
    author: 'The Kind Kitchen',
    picture: 'fruit',
    tags: ['MYTH_BUSTER', 'NUTRITION'],
    tips: [
      'Be wary of anything that promises a cure.',
      'Ask your pharmacist before you take a supplement.',
      'A dietitian can help you make a plan of your own.',
    ],
  },
  {
    header: 'Cooking ahead for tired days',
    snippet: 'An hour on a good day feeds you on several harder ones.',
    author: 'The Kind Kitchen',
    picture: 'bowl',
    tags: ['FATIGUE', 'NUTRITION', 'TO_DO'],
    tips: [
      'Cook double and freeze half.',
      'Write the date on each box.',
      'Heat food until it is steaming all through.',
    ],
  },
]
