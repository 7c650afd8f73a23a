import type { Option, Script } from '../script/types'
import type { Answers } from '../types'

// The replies are stored under these numbers.
const [GREETING, COPING, CARE_TEAM, MANAGING, CAUSES, TOPICS, END] = [0, 1, 2, 3, 4, 5, 6]

const noOrYes = (stepOnYes: number): Option[] => [
  { label: 'app.chats.fatigueFlow.no', leadsTo: TOPICS },
  { label: 'app.chats.fatigueFlow.yes', leadsTo: stepOnYes },
]

/** What is still unread comes first, and before it the way out once the chat has gone on a while. */
function unreadFirst(topics: Option[], answers: Answers) {
  const hasGoneOn = Object.keys(answers).length > 1
  function rank({ leadsTo }: Option) {
    if (leadsTo === END) return hasGoneOn ? -1 : 2
    return answers[leadsTo] ? 1 : 0
  }
  return [...topics].sort((one, other) => rank(one) - rank(other))
}

export const fatigueFlowScheme: Script<'managingCard'> = {
  record: 'fatigue',
  steps: {
    [GREETING]: {
      says: [
        ['app.chats.fatigueGreeting.welcome', 'app.chats.fatigueGreeting.title'],
        ['app.chats.fatigueGreeting.subtitle_html'],
      ],
      options: noOrYes(COPING),
    },
    [COPING]: {
      says: [
        ['app.chats.fatigueCoping.title', 'app.chats.fatigueCoping.subtitle'],
        ['app.chats.fatigueCoping.text'],
      ],
      options: noOrYes(CARE_TEAM),
    },
    [CARE_TEAM]: {
      says: [
        [
          'app.chats.fatigueCareTeam.title',
          {
            leadIn: 'app.chats.fatigueCareTeam.subtitle',
            lines: [
              'app.chats.fatigueCareTeam.questions.first',
              'app.chats.fatigueCareTeam.questions.second',
              'app.chats.fatigueCareTeam.questions.third',
              'app.chats.fatigueCareTeam.questions.fourth',
              'app.chats.fatigueCareTeam.questions.fifth',
            ],
            isHighlighted: true,
          },
        ],
        ['app.chats.fatigueCareTeam.manage'],
      ],
      options: noOrYes(MANAGING),
    },
    [MANAGING]: {
      says: [[{ shows: 'managingCard' }], ['app.chats.fatigueManaging.moreInfo']],
      options: noOrYes(CAUSES),
    },
    [CAUSES]: {
      says: [
        [
          {
            leadIn: 'app.chats.fatigueCauses.title',
            lines: [
              'app.chats.fatigueCauses.causes.first',
              'app.chats.fatigueCauses.causes.second',
              'app.chats.fatigueCauses.causes.third',
              'app.chats.fatigueCauses.causes.fourth',
              'app.chats.fatigueCauses.causes.fifth',
              'app.chats.fatigueCauses.causes.sixth',
            ],
            isHighlighted: true,
          },
          'app.chats.fatigueCauses.causes.description',
        ],
      ],
      options: [{ label: 'app.chats.fatigueFlow.ok', leadsTo: TOPICS }],
    },
    [TOPICS]: {
      says: [['app.chats.fatigueAllTopics.title']],
      options: [
        { label: 'app.chats.fatigueTopicsList.careTeam', leadsTo: CARE_TEAM },
        { label: 'app.chats.fatigueTopicsList.mange', leadsTo: MANAGING },
        { label: 'app.chats.fatigueTopicsList.causes', leadsTo: CAUSES },
        { label: 'app.chats.fatigueTopicsList.notToday', leadsTo: END },
      ],
      arrange: unreadFirst,
    },
    [END]: 'anythingElse',
  },
}
