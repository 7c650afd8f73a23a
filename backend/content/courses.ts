/*
 * Holds the texts of the sample courses and derives from them, once at load, what other code
 * needs. `coursePages` turns each pair of header and body into a page whose slug joins the
 * course's `content` and the page's index. `availableCourses` sums up the courses by `id`, and
 * `demoCourseFlags` records progress against the same ids. A change to a course's pages therefore
 * reaches its slugs, its step count and the meaning of the demo progress at once.
 */
import type { UserFlag } from '@/accounts/user/types'
import { withProgress } from '@/content/courses/flags'
import type { AvailableCourses } from '@/content/courses/types'
import type { Picture } from './mediaRoutes'

/**
 * A course goes by two names that cannot stand in for each other: one for looking up the course
 * and its progress, one for finding its pages.
 */
type SampleCourse = {
  /**
   * The key in `availableCourses` and the name that `withProgress` gets. The ids in
   * `demoCourseFlags` are typed out again, so a renamed course has to be renamed there too.
   */
  id: string
  /**
   * The stem of the page slugs: "sleep-course" gives "sleep-course-0", "sleep-course-1" and so on.
   * The list route in `pageRoutes` finds a course's pages by this stem, so it must be unique among
   * the courses.
   */
  content: string
  name: string
  /**
   * Given without its ending, as `coursePages` adds ".jpg". The one picture serves every page of
   * the course, both as image and as thumbnail. The type admits just the names for which
   * `mediaRoutes` has a file.
   */
  picture: Picture
  /** The introduction, and then the steps. */
  pages: [header: string, body: string][]
}

/** Stands in a text for the address of the stand-in's film. */
export const FILM = '{film}'

/**
 * A Markdown link with the placeholder where the address belongs, since the address depends on the
 * request and these texts are built at load. `coursePages` swaps it with a plain string `replace`,
 * which changes the first match alone, so a page can hold this link once.
 */
const breathingFilm = `[A short breathing exercise](${FILM})`
/**
 * Joins the two parts with a blank line, so that Markdown shows them as separate paragraphs. The
 * exercise follows a colon, which is why the texts passed for it begin in lower case.
 */
const day = (idea: string, exercise: string) => `${idea}\n\n**Try today:** ${exercise}`

/**
 * The order of the pages carries meaning: the introduction has index 0, and step n has index n.
 * "Softening" is the third step of the calm course, so its slug is "calm-course-3", and a page put
 * in before it would move it to "calm-course-4". Some texts name the number of steps, such as
 * "Twelve days of calm" and the "four days" of the energy course, and have to change with it. The
 * order of the courses does not affect `coursePages`, which sorts by slug as text, so step 10
 * comes before step 2.
 */
export const courses: SampleCourse[] = [
  {
    id: 'SLEEP-COURSE',
    content: 'sleep-course',
    name: 'Sleep better',
    picture: 'night',
    pages: [
      [
        'Towards quieter nights',
        'Treatment, worry and changed routines can all unsettle sleep. That is not your fault.\n\nThis course brings one small idea a day. Keep what helps, and leave the rest.',
      ],
      [
        'A steady morning',
        day(
          'A good night often begins with the morning before it. Getting up at about the same time helps your body find its rhythm.',
          'open the curtains as soon as you are up, and spend a moment in the daylight.',
        ),
      ],
      [
        'Winding down',
        day(
          'Sleep comes more easily when the day has had an ending.',
          'dim the lights a while before bed, and do something quiet that you enjoy.',
        ),
      ],
      [
        'A place to rest',
        day(
          'Small comforts matter more when your body is sore or tired.',
          'change one thing in your bedroom: a pillow, a lighter blanket, a glass of water within reach.',
        ),
      ],
      [
        'Putting worries to bed',
        day(
          'Thoughts grow louder in the dark. On paper they can wait until morning.',
          'early in the evening, write down what is on your mind, and close the notebook.',
        ),
      ],
      [
        'When sleep will not come',
        `Resting counts too. Let your breath slow down, and ask nothing more of yourself.\n\n${breathingFilm}\n\nIf pain or poor nights go on, tell your care team. They will want to know.`,
      ],
    ],
  },
  {
    id: 'ENERGY-COURSE',
    content: 'energy-course',
    name: 'Saving your energy',
    picture: 'sunrise',
    pages: [
      [
        'Living with tiredness',
        'The tiredness that comes with cancer is not laziness, and willpower does not cure it.\n\nOver four days you will look at where your energy goes, and how to save some for what you love.',
      ],
      [
        'Know your day',
        day(
          'Most people have better and worse hours.',
          'notice when you feel most like yourself, and make a note of it.',
        ),
      ],
      [
        'Choose what matters',
        day(
          'Not everything has to be done today, and not everything by you.',
          'pick one thing that matters, and give it your best hour.',
        ),
      ],
      [
        'Rest before you must',
        day(
          'A pause taken early often helps more than a long one taken late.',
          'split one task in two, and sit down in between.',
        ),
      ],
      [
        'Let others help',
        day(
          'People who care about you are often glad to be told how.',
          'hand over one errand. And tell your care team if the tiredness is new or getting worse.',
        ),
      ],
    ],
  },
  {
    id: 'CALM-COURSE',
    content: 'calm-course',
    name: 'Twelve days of calm',
    picture: 'waves',
    pages: [
      [
        'A little calm each day',
        'You do not have to feel calm to begin. Each day has one short practice that you can do in a chair, in bed or in a waiting room.',
      ],
      [
        'Arriving',
        day(
          'Calm starts with noticing where you are.',
          'feel your feet on the floor, and the chair that holds you.',
        ),
      ],
      [
        'One slow breath',
        `Your breath is always with you. Follow it for a moment, without forcing it.\n\n${breathingFilm}`,
      ],
      [
        'Softening',
        day(
          'Worry likes to settle in the jaw and the shoulders.',
          'let them drop each time you pass through a door.',
        ),
      ],
      [
        'Listening',
        day(
          'Sounds only ever happen now.',
          'close your eyes, and find the nearest sound and the farthest.',
        ),
      ],
      [
        'A warm cup',
        day(
          'An everyday thing can be a place to rest.',
          'hold a warm drink in both hands, and do nothing else.',
        ),
      ],
      [
        'Naming the feeling',
        day(
          'A feeling with a name is often easier to carry.',
          'say to yourself what is here: worry, sadness, hope.',
        ),
      ],
      [
        'Passing thoughts',
        day(
          'A thought is not a forecast.',
          'picture each one as a cloud, and let it move on in its own time.',
        ),
      ],
      [
        'Looking outside',
        day(
          'The world outside goes on at its own gentle pace.',
          'watch a tree, a bird or the sky for a while.',
        ),
      ],
      [
        'A kind voice',
        day(
          'We are often harder on ourselves than on anyone else.',
          'speak to yourself as you would to a dear friend.',
        ),
      ],
      [
        'Reaching out',
        day(
          'Calm can be borrowed from someone else.',
          'send a message to a person who is good to be with.',
        ),
      ],
      [
        'One good thing',
        day('Hard days can hold good moments too.', 'before you sleep, remember one of them.'),
      ],
      [
        'Taking it with you',
        day(
          'You have tried many small ways to pause.',
          'choose the one that you liked best, and give it a place in tomorrow.',
        ),
      ],
    ],
  },
  {
    id: 'APPOINTMENT-COURSE',
    content: 'appointment-course',
    name: 'Ready for your appointment',
    picture: 'books',
    pages: [
      [
        'Your time with your team',
        'Appointments pass quickly, and questions are easily forgotten. One short step will help you prepare.',
      ],
      [
        'Before you go',
        '- Write down your questions, the most important first.\n- Bring the list of your medicines.\n- Ask someone to come along and take notes.\n\nIt is always fine to say: "Could you explain that again?"',
      ],
    ],
  },
  {
    id: 'MOVING-COURSE',
    content: 'moving-course',
    name: 'Moving gently',
    picture: 'path',
    pages: [
      [
        'At your own pace',
        'A little movement can lift a day. Ask your care team what is right for you before you start, and stop if anything hurts or you feel dizzy.',
      ],
      [
        'Start in your chair',
        day('Small movements count.', 'slowly roll your shoulders, and circle your ankles.'),
      ],
      [
        'A breath of air',
        day(
          'The garden gate is as good a goal as any.',
          'take a short stroll, and turn back while you still feel well.',
        ),
      ],
      [
        'In good company',
        day(
          'A way feels shorter when it is shared.',
          'ask someone to join you, at a pace at which you can chat.',
        ),
      ],
    ],
  },
]

/**
 * The introduction is not a step, hence the minus one: the calm course has 13 pages and 12 steps,
 * the appointment course 2 pages and 1 step. A course without an introduction would come out one
 * short. The demo progress is read against these counts: 12 of 12 is finished, while 2 of 4 in the
 * energy course leaves the third step due. If two courses shared an id, the later one would
 * replace the earlier.
 */
export const availableCourses: AvailableCourses = Object.fromEntries(
  courses.map(({ id, content, name, pages }) => [
    id,
    { content, name, number_of_steps: pages.length - 1 },
  ]),
)

/** One course that is finished, and one whose next step is due. */
export const demoCourseFlags: UserFlag[] = withProgress(
  withProgress([], 'CALM-COURSE', { progress: 12, date: '2026-03-20T09:00:00.000Z' }),
  'ENERGY-COURSE',
  { progress: 2, date: '2026-03-24T09:00:00.000Z' },
)
