import type { Option, Script } from '../script/types'

const [GREETING, GUILT, SHOCK, ALONE, FEAR, ANGER, SADNESS, AVOIDANCE, END] = [
  0, 1, 2, 3, 4, 5, 6, 7, 8,
]

/** Every step offers them all, so that the emotions can be read in any order. */
const options: Option[] = [
  { topicId: 0, label: 'app.chats.strugglingFlowLabels.guilt', leadsTo: GUILT },
  { topicId: 6, label: 'app.chats.strugglingFlowLabels.sadnessOrDepression', leadsTo: SADNESS },
  { topicId: 1, label: 'app.chats.strugglingFlowLabels.shockAndDenial', leadsTo: SHOCK },
  { topicId: 2, label: 'app.chats.strugglingFlowLabels.feelingAlone', leadsTo: ALONE },
  { topicId: 3, label: 'app.chats.strugglingFlowLabels.avoidance', leadsTo: AVOIDANCE },
  { topicId: 4, label: 'app.chats.strugglingFlowLabels.fearAndAnxiety', leadsTo: FEAR },
  { topicId: 5, label: 'app.chats.strugglingFlowLabels.anger', leadsTo: ANGER },
  { topicId: 7, label: 'app.chats.strugglingFlowLabels.notNow', leadsTo: END },
]

export const strugglingFlowScheme: Script<'stressTips' | 'moreOnAvoidance' | 'avoidancePicture'> = {
  record: 'struggling',
  steps: {
    [GREETING]: {
      says: [['app.chats.strugglingGreeting.title'], ['app.chats.strugglingGreeting.text']],
      options,
    },
    [GUILT]: {
      says: [
        ['app.chats.strugglingGuilt.title', 'app.chats.strugglingGuilt.text'],
        ['app.chats.strugglingGuilt.hint'],
      ],
      options,
    },
    [SHOCK]: {
      says: [
        ['app.chats.strugglingShockDenial.title', 'app.chats.strugglingShockDenial.text'],
        ['app.chats.strugglingShockDenial.hint'],
      ],
      options,
    },
    [ALONE]: {
      says: [
        [
          'app.chats.strugglingFeelingAlone.title',
          'app.chats.strugglingFeelingAlone.text.first',
          'app.chats.strugglingFeelingAlone.text.second',
        ],
        ['app.chats.strugglingFeelingAlone.hint'],
      ],
      options,
    },
    [FEAR]: {
      says: [
        [
          'app.chats.strugglingFearAnxiety.title',
          'app.chats.strugglingFearAnxiety.text.first',
          'app.chats.strugglingFearAnxiety.text.second',
          'app.chats.strugglingFearAnxiety.text.third',
        ],
        ['app.chats.strugglingFearAnxiety.tipsTitle', 'app.chats.strugglingFearAnxiety.tipsText'],
        { shows: 'stressTips' },
        ['app.chats.strugglingFearAnxiety.hint'],
      ],
      options,
    },
    [ANGER]: {
      says: [['app.chats.strugglingAnger.text'], ['app.chats.strugglingAnger.hint']],
      options,
    },
    [SADNESS]: {
      says: [
        ['app.chats.strugglingSadness.title', 'app.chats.strugglingSadness.text.first'],
        [
          'app.chats.strugglingSadness.text.second',
          'app.chats.strugglingSadness.text.third',
          {
            lines: [
              'app.chats.strugglingSadness.options.first',
              'app.chats.strugglingSadness.options.second',
              'app.chats.strugglingSadness.options.third',
              'app.chats.strugglingSadness.options.fourth',
            ],
          },
        ],
        ['app.chats.strugglingSadness.hint'],
      ],
      options,
    },
    [AVOIDANCE]: {
      says: [
        [
          'app.chats.strugglingAvoidance.preview',
          { shows: 'moreOnAvoidance' },
          { shows: 'avoidancePicture' },
        ],
        ['app.chats.strugglingAvoidance.hint'],
      ],
      options,
    },
    [END]: 'anythingElse',
  },
}
