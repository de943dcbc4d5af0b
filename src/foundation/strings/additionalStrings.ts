/** Texts for keys that the table of `englishStrings` lacks: their wording is ours to change. */
export const additionalStrings = {
  error: {
    notAnswered: 'Something went wrong. Please try again later.',
  },
  home: {
    drawDate: 'Drawn ',
    nextDraw: 'Next drawing ',
    secondChanceTitle: '2nd Chance Drawings',
  },
  inviteFriends: {
    extraNote: 'Friends earn their points when they have registered.',
  },
  profile: {
    edit: 'EDIT',
    editFieldsTitle: 'Edit Your Profile',
    editFieldsText:
      'The account {{email}} is verified. If you change your personal information, it has to be verified again.',
    continueButton: 'CONTINUE',
    editToUnlock: 'Your account is verified. To change your personal information, tap EDIT.',
    verify: 'VERIFY ACCOUNT',
    accountVerified: 'Your account is verified',
    accountNotVerified: 'Your account is not verified',
    accountNotVerifiedMsg: 'Some drawings are open to players with a verified account only.',
    deactivateAccount: 'DEACTIVATE ACCOUNT',
    deleteAccount: 'Delete Account',
  },
  feedback: {
    contactInfo: {
      title: 'Contact Us',
      message: 'Write to support@orvale-lottery.example and we will get back to you.',
    },
  },
  reward: {
    points: 'Points',
    soldOut: 'SOLD OUT',
    title: 'Reward Redeemed!',
    redemptionTitle: 'Reward Redeemed!',
    redemptionSubTitle: 'You will receive an email with the details of your reward.',
    dearer: 'The price has changed to {{price}}.',
    notConfirmed: 'We have received no confirmation.',
    notSaved: 'The file could not be saved. It is waiting for you in your rewards history.',
    notDownloaded: 'The file could not be saved. Please try again.',
    terms: {
      terms: 'I have read and accept the ',
      rules: 'terms and rules',
    },
    code: {
      congrats: 'Congratulations! We have also sent your reward to {{email}}.',
    },
    barcode: {
      title: 'Congratulations!',
      points: 'You redeemed {{points}} points for this coupon.',
      barcodeInfo: 'Show this barcode to a retailer to use your coupon.',
    },
  },
  earn: {
    noActivities: 'There are no activities at the moment',
  },
  rewards: {
    noPastDrawings: 'There are no past drawings yet',
    noPrizes: 'The prizes will be announced soon',
    unnamedCategory: 'More Rewards',
  },
  filter: {
    clearDates: 'Clear dates',
  },
  game: {
    filter: {
      status: {
        expired: 'Expired',
      },
      gameTypeId: {
        instant: 'Scratch-Offs',
        fastplay: 'Fast Play',
        draw: 'Draw Games',
        quickDraw: 'Quick Draw',
      },
    },
  },
  eInstants: {
    detail: {
      notFound: 'This game is not available at the moment.',
      notOpened: 'The game could not be opened. Please try again later.',
    },
  },
  retailers: {
    notLocated: 'Your location could not be found.',
    notAllowed: 'The app may not ask for your location. You can allow it in the settings.',
    none: 'There are no stores in this area',
  },
  gameDetails: {
    notFound: 'This game is not available at the moment.',
    noInstructions: 'There are no instructions for this game',
    nextEstimated: {
      STATIC: 'Top Prize ',
      PROGRESSIVE: 'Next Estimated Jackpot ',
    },
    multiplier: {
      '1': 'Multiplier',
      '2': 'Multiplier',
      '3': 'Multiplier',
    },
  },
  drawDetails: {
    noDrawings: 'There are no drawings at the moment',
    choiceNotSaved: 'Your choice could not be saved. Please try again.',
    choiceNotLoaded: 'Your opt-in choice could not be loaded.',
    loadChoice: 'TRY AGAIN',
    winnerAnnouncement: 'Winner Announcement Date',
    enterGiveawayText: 'ENTER GIVEAWAY',
    giveawayComingSoonText: 'COMING SOON',
    giveawayEnteredText: "YOU'RE ENTERED",
    giveawayEndedText: 'ENTRY CLOSED',
  },
  drawWinners: {
    giveawayDraw: 'Giveaway',
    noWinners: 'The winners will be announced soon',
  },
  account: {
    deactivated: 'Your account has been deactivated. Please contact support.',
    emailNotFound: 'There is no account with this email address.',
    legacy: {
      resetTitle: 'Password Reset Required',
      reset: 'Your account has moved to our new app. Please reset your password to sign in.',
    },
  },
  scanTicket: {
    cameraAccess: {
      missing: 'No camera could be started on this device.',
      refused:
        'QV Lottery does not have access to your camera. To enable access, allow the camera for this page in your browser.',
      unreadable:
        'The ticket scanner could not be loaded. Please check your connection and try again.',
      retryButton: 'TRY AGAIN',
      manualButton: 'MANUAL TICKET ENTRY',
    },
  },
  ticket: {
    digitalReveal: {
      playGamesToSeeEntries: 'Play the game to see your entries for ',
      entries: 'Entries',
      text_entry: 'Entry',
      bonus_entry: 'Bonus Entry',
      bonus_entry_plural: 'Bonus Entries',
      for_draw: '{{draw}}',
      detail_remaining_entry: ' Entry for {{draw}}',
      detail_remaining_entry_plural: ' Entries for {{draw}}',
      startFailed: 'The game could not be started. Please try again.',
    },
    error: {
      offline: 'There is no internet connection. Please try again once you are connected.',
    },
    disclaimerText1: "Don't miss a thing!",
    disclaimerText2: 'Turn on notifications to hear about new games and drawings in your ',
    communicationLink: 'communication\u00a0preferences',
    collected: {
      collectThemAll: 'Collect Them All',
      youHaveCollected: 'You have collected a ticket for',
      enterAllEligibleGames: 'Enter tickets of all eligible games to earn bonus points.',
      viewProgress: 'VIEW PROGRESS',
    },
  },
  history: {
    dateTime: 'Date & Time',
    viewCoupon: 'View Coupon',
    geoAdventure: {
      checkIn: 'Check-in: ',
    },
  },
  superBonus: {
    congratulations: 'Congratulations!',
    collectedTicketsFor: 'You have collected all the tickets for',
    youEarned: 'You earned',
    bonusPoints: 'bonus points',
    bonusPointsNote: 'Your bonus points may take up to 48 hours to appear in your Points History.',
    ok: 'OK',
  },
  accessibility: {
    ticketEntryLogo: 'Ticket entry',
  },
  deactivation: {
    title: 'Account Deactivated',
    title2: 'Your account is deactivated. Until you reactivate it:',
    title21: 'you cannot enter tickets or earn points;',
    title22: 'you cannot redeem points or take part in drawings.',
    subTitle1: 'Would you like to reactivate your account?',
    subTitle2: 'We will send an email with instructions to',
    subTitle4: 'Please follow the instructions to use your account again.',
  },
  informationOnlyTile: {
    didYouKnow: 'Did you know?',
  },
  reactivation: {
    reactivateBtn: 'REACTIVATE',
    cancelBtn: 'CANCEL',
  },
  restriction: {
    blocked: 'Your account is restricted.',
    more: 'You cannot enter tickets at this time. Please ',
    contactUs: 'contact us',
    more2: ' for more information.',
    blockedText: 'Your account is restricted.',
    moreText: 'You cannot enter drawings at this time. Please ',
    giveawayMoreText: 'You cannot enter giveaways at this time. Please ',
    contactText: 'contact us',
    additionalText: ' for more information.',
  },
  unsaved: {
    preferences:
      "You've made changes to your preferences that have not been saved. Would you like to save or discard these changes?",
    feedback: 'Your message has not been sent. Would you like to stay or discard it?',
    answers: 'Your answers have not been sent. Would you like to stay or discard them?',
    stayButton: 'STAY',
  },
  signIn: {
    earnWarning: 'Sign in to earn points',
    redeemWarning: 'Sign in to redeem points',
  },
} as const
