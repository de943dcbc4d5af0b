import type { Clock } from '../clock.ts'
import { pictureOf } from '../pictureOf.ts'

type Extra = Record<string, string | undefined>

type Activity = ReturnType<typeof createActivities>[number]

type Plan = {
  id: number
  /** Under which the app looks it up; set in its build. */
  key?: string
  title: string
  description: string
  points: number
  /** Days from today on which it opened: lists show the newest first. */
  opened?: number
  type?: [id: number, name: string]
  channel?: [id: number, name: string]
  cap?: number | null
  completions?: number
  redirect_url?: string
  campaigns?: { multiplier?: number; point_gift?: number }[]
  extra?: Extra
}

const siteActivity: [number, string] = [6, 'Your Site']
const poll: [number, string] = [7, 'Poll']
const codeRedemption: [number, string] = [9, 'Code Redemption']
const survey: [number, string] = [21, 'Survey']
const quiz: [number, string] = [28, 'Quiz']

/** One for every screen of the earn tab, and one for every rule of its lists. */
const plans: Plan[] = [
  {
    id: 1001,
    key: 'scan-ticket',
    title: 'Scan Your Tickets',
    description: 'Every ticket earns points, winning or not.',
    points: 10,
    cap: null,
    extra: { layout: 'scan_ticket' },
  },
  {
    id: 1002,
    title: 'Meet the New Games',
    description: 'Watch what is new on the shelves this month.',
    points: 25,
    completions: 1,
    cap: 3,
    redirect_url: '{site}/videos/new-games',
    campaigns: [{ multiplier: 2 }, { point_gift: 10 }],
    extra: { action_type: 'video', layout: 'featured', preview_url: '{site}/videos/new-games' },
  },
  {
    id: 1003,
    title: 'How a Drawing Works',
    description: 'Ten minutes with the people behind the drawings.',
    points: 20,
    redirect_url: '{site}/podcasts/drawings',
    extra: { action_type: 'audio', display_name: 'Listen: How a Drawing Works' },
  },
  {
    id: 1004,
    title: 'Where the Money Goes',
    description: 'The annual report in two pages.',
    points: 15,
    redirect_url: '{site}/documents/annual-report',
    extra: {
      action_type: 'Read_Document',
      mobileAdditionalInformation: '<p>Schools, parks and <b>veterans</b> of Orvale.</p>',
    },
  },
  {
    id: 1005,
    title: 'Visit the Winners Wall',
    description: 'Opens in your browser.',
    points: 5,
    redirect_url: '{site}/winners',
    extra: { action_type: 'view_url', view: 'is_not_web_view' },
  },
  {
    id: 1006,
    title: 'Show Us Your Lucky Spot',
    description: 'Upload a photo of the place where you scratch.',
    points: 50,
    extra: { action_type: 'upload_photo' },
  },
  {
    id: 1007,
    key: 'home-promo-code',
    title: 'Enter a Promo Code',
    description: 'You find codes in our newsletter and in stores. Try ORVALE40.',
    points: 100,
    cap: null,
    type: codeRedemption,
    extra: { custom_order_override: '5' },
  },
  {
    id: 1008,
    title: 'Fair Season Codes',
    description: 'Codes from our booth at the county fairs.',
    points: 75,
    type: codeRedemption,
    extra: { campaign_group_id: '88' },
  },
  {
    id: 1009,
    title: 'Tell Us About Your Store',
    description: 'Three questions on where you buy your tickets.',
    points: 40,
    channel: survey,
    extra: { question_layout: '{"1":"SELECT"}', image_survey_layout: 'list' },
  },
  {
    id: 1010,
    title: 'The Classic Survey',
    description: 'As short as it has always been.',
    points: 30,
    channel: survey,
    extra: { legacy_survey: 'true' },
  },
  {
    id: 1011,
    title: 'Quiz: Know Your Odds',
    description: 'Two right answers are enough.',
    points: 60,
    channel: quiz,
    extra: { video_url: '{site}/videos/odds' },
  },
  {
    id: 1012,
    title: 'Poll: The Next Scratch Game',
    description: 'Which theme should we print?',
    points: 20,
    type: poll,
    channel: [24, 'Poll'],
  },
  {
    id: 1013,
    key: 'invite-friends',
    title: 'Invite Friends',
    description: 'You earn points, your friends earn points too.',
    points: 250,
    cap: 5,
    extra: { action_type: 'invite_friend' },
  },
  {
    id: 1014,
    title: 'Spin the Wheel',
    description: 'One spin a day for points, as many as you like for fun.',
    points: 100,
    extra: {
      action_type: 'interactive_game',
      game_number: '9001',
      gameName: 'Spin the Wheel',
      is_play_for_fun: 'true',
      points_activity_id: '1015',
      points_game_number: '9011',
    },
  },
  {
    id: 1015,
    title: 'Spin the Wheel for Points',
    description: 'Counts the spins that earn points.',
    points: 50,
    cap: 3,
    extra: { view: 'hidden' },
  },
  {
    id: 1016,
    title: 'Catch the Acorns',
    description: 'Just for fun.',
    points: 0,
    extra: {
      action_type: 'interactive_game',
      game_number: '9012',
      game_view: 'portrait',
      is_play_for_fun_only: 'true',
      digital_reveal: 'acorns',
    },
  },
  {
    id: 1017,
    key: 'promotions-email',
    title: 'Sign Up for E-mail',
    description: 'Be the first to hear of new promotions.',
    points: 50,
    extra: { action_type: 'notification_preference' },
  },
  {
    id: 1018,
    key: 'promotions-push',
    title: 'Turn On Notifications',
    description: 'We ring when a drawing is about to close.',
    points: 50,
    extra: { action_type: 'push_notification_preference' },
  },
  {
    id: 1019,
    key: 'profile-completion',
    title: 'Complete Your Profile',
    description: 'Tell us where to send your prizes.',
    points: 50,
    extra: { action_type: 'profile_completion' },
  },
  {
    id: 1020,
    title: 'Did You Know?',
    description: 'Unclaimed prizes go to the schools of Orvale.',
    points: 0,
    extra: { is_information_only: 'true', deeplink_mobile: '12' },
  },
  {
    id: 1021,
    title: 'Collect the Orchard',
    description: 'Enter one ticket of every game in the family.',
    points: 500,
    extra: { is_collect_them_all: 'true', super_bonus_key: 'orchard' },
  },
  {
    id: 1022,
    title: 'Desktop Tour',
    description: 'Only on our web site.',
    points: 10,
    extra: { view: 'web_only' },
  },
  {
    id: 1023,
    key: 'interests-survey',
    title: 'My Interests',
    description: 'Choose what you want to hear about.',
    points: 100,
    channel: survey,
    extra: { system_survey: 'true', type: 'MY_INTEREST' },
  },
  {
    id: 1024,
    key: 'sign-in-bonus',
    title: 'First Sign-in Bonus',
    description: 'Thank you for using the app.',
    points: 100,
    extra: { layout: 'mobile_app_sign_in' },
  },
  {
    id: 1025,
    key: 'invite-accepted',
    title: 'Invitation Accepted',
    description: 'For players who register with a code.',
    points: 150,
    extra: { view: 'hidden' },
  },
  {
    id: 1026,
    title: 'Card of the Day',
    description: 'Points under every coin.',
    points: 30,
    extra: { action_type: 'interactive_game', game_number: '9013' },
  },
  {
    id: 1027,
    title: 'Our Year in Review',
    description: 'You have read it already.',
    points: 15,
    completions: 1,
    redirect_url: '{site}/documents/annual-report',
    extra: { action_type: 'read_document' },
  },
  {
    id: 1028,
    title: 'One Quick Question',
    description: 'You can answer it once.',
    points: 10,
    channel: survey,
  },
]

function createActivities(clock: Clock) {
  return plans.map(({ id, key, title, points, extra = {}, ...plan }, index) => {
    const [type_id, type_name] = plan.type ?? siteActivity
    const [activity_channel_id, activity_channel_name] = plan.channel ?? [13, 'Mobile client app']
    return {
      id,
      key,
      name: title.toLowerCase(),
      title,
      description: plan.description,
      image: `activity-${id}.png`,
      activity_id: id,
      num_points: points,
      base_num_points: points,
      category_id: 3,
      category_name: 'Interact',
      type_id,
      type_name,
      activity_channel_id,
      activity_channel_name,
      freq_cap: plan.cap === undefined ? 1 : plan.cap,
      freq_period_id: 4,
      freq_period_name: 'Month',
      freq_num_required_attempts: 1,
      redirect_url: plan.redirect_url ?? null,
      date_start: clock.unix(plan.opened ?? -index),
      date_end: clock.unix(90),
      public_title: title,
      public_description: plan.description,
      user_num_completions: plan.completions ?? 0,
      campaigns: plan.campaigns ?? [],
      is_hidden_by_tier: false,
      is_locked_by_tier: false,
      base_extra_data: {},
      extra_data: extra,
    }
  })
}

/** With a kind of picture every option has one. */
const options = (values: string[], picture?: string) =>
  values.map((value, index) => ({
    id: index + 1,
    value,
    display_order: index,
    image_url: picture ? pictureOf(picture, value) : null,
  }))

const heading = ({ id, title, description, image, num_points }: Activity) => ({
  activity_id: id,
  title,
  description,
  image_url: image,
  num_points,
})

type Question = {
  value: string
  options?: string[]
  picture?: string
  many?: boolean
  required?: boolean
}

const questions: Record<number, Question[]> = {
  1009: [
    {
      value: 'Where do you buy most of your tickets?',
      options: ['Grocery', 'Gas station', 'Online'],
    },
    {
      value: 'What do you play?',
      options: ['Scratch-Offs', 'Draw Games', 'Fast Play'],
      picture: 'game',
      many: true,
    },
    { value: 'Anything you would like to add?', required: false },
  ],
  1010: [
    { value: 'How do you like the app?', options: ['A lot', 'It is fine', 'Not much'] },
    { value: 'Which days do you play?', options: ['Weekdays', 'Weekends'], many: true },
    { value: 'What should we change?', required: false },
  ],
  1023: [
    {
      value: 'Which games interest you?',
      options: ['Scratch-Offs', 'Draw Games', 'Fast Play', 'Digital Instants', 'Keno'],
      many: true,
    },
    { value: 'How often do you play?', options: ['Every week', 'Every month', 'Now and then'] },
  ],
  1028: [{ value: 'Should tickets be smaller?', options: ['Yes', 'No'] }],
}

const singleSubmitId = 1028

export function createLoyalty(clock: Clock) {
  const activities = createActivities(clock)
  const activityOf = (id: number) => activities.find((one) => one.id === id) as Activity

  const surveys = Object.entries(questions).map(([id, list]) => ({
    ...heading(activityOf(Number(id))),
    single_submit: Number(id) === singleSubmitId,
    questions: list.map((question, index) => ({
      id: Number(id) * 10 + index,
      value: question.value,
      question_type: !question.options ? 'text' : question.many ? 'select_multiple' : 'select_one',
      required: question.required ?? true,
      display_order: index,
      answer_options: options(question.options ?? [], question.picture),
    })),
  }))

  return {
    points: { redeemable: 2450, total: 6120 },
    activities,
    /** Which activity a key of the app's build stands for. */
    mappings: [
      ...activities.map(({ key, id }) => ({ activityKey: key, activityId: id })),
      { activityKey: 'interests-survey-questions', activityId: 1023 },
    ].filter(({ activityKey }) => activityKey),

    surveys,
    /** The player's answers by activity, in the form in which they came. */
    surveyAnswers: {} as Record<number, unknown[]>,

    quiz: {
      ...heading(activityOf(1011)),
      minimum_score: 2,
      extra_data: { is_quiz_retriable: 'true' },
      questions: [
        {
          id: 110_111,
          value: 'From how old can you play in Orvale?',
          question_type: 'select_one',
          answer_options: options(['16', '18', '21']),
          correct_answer: [2],
        },
        {
          id: 110_112,
          value: 'Which of these are draw games?',
          question_type: 'select_multiple',
          answer_options: options(['Zandor', 'Emerald Acres', 'Kelvane'], 'game'),
          correct_answer: [1, 3],
        },
      ],
    },

    poll: {
      ...heading(activityOf(1012)),
      question: {
        value: 'Which theme should we print?',
        answer_options: options(['Lakes', 'Orchards', 'Night Sky']),
      },
    },
    /** Answers of all players so far, by option. */
    pollCounts: [42, 31, 27],

    campaigns: [
      {
        id: 71,
        activityId: 1007,
        title: 'Forty Years of Orvale',
        image: pictureOf('promotion', 'Forty Years of Orvale'),
        // Below the lottery's own site.
        tos_link_url: '/Terms',
        code_field_name: 'Promo Code',
        codes: ['ORVALE40', 'LUCKY7'],
      },
      {
        id: 72,
        groupId: 88,
        activityId: 1008,
        title: 'Fair Season',
        image: pictureOf('promotion', 'Fair Season'),
        tos_link_url: null,
        code_field_name: null,
        codes: ['FAIR2'],
      },
    ],
    usedCodes: [] as string[],

    /** What the player was credited since the start, newest first. */
    credits: [] as Credit[],
  }
}

/** One line of the activity history. */
export type Credit = Omit<Activity, 'base_num_points'> & {
  base_num_points: string
  /** Unix seconds. */
  date_awarded: number
}
