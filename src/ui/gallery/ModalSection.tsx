import type { ComponentProps } from 'react'
import { EarnPointsModal } from '../modals/EarnPointsModal'
import { ImageModal } from '../modals/ImageModal'
import { MessageModal } from '../modals/MessageModal'
import { Example } from './Example'
import { useDialogButtons } from './useDialogButtons'

const earnDialogs: Record<string, Partial<ComponentProps<typeof EarnPointsModal>>> = {
  'Activity completed': { title: 'earnModal.title', pointEarned: 250 },
  'One point': { title: 'earnModal.title', pointEarned: 1 },
  'Promo code of a campaign': {
    title: 'earnModal.title',
    pointEarned: 1500,
    additionalPointsText: 'Thank you for participating in',
    campaignTitle: 'The great Orvale summer of second chances and holiday getaways',
  },
  'Quiz passed': {
    title: 'earnModal.quizCompleted',
    pointsText: 'earnModal.quizPointsText',
    pointEarned: 50,
  },
  'Quiz failed': {
    title: 'earnModal.quizIncorrectCompleted',
    subTitle2: 'earnModal.nonRetryQuizNoPointsText',
    hideEarnIcon: true,
  },
  'Sign-in bonus': {
    title: 'signInBonus.title',
    title2: 'signInBonus.title2',
    subTitle1: 'Wilhelmina Featherstonehaugh-Montgomery',
    subTitle2: 'signInBonus.welcome',
    subTitle3: 'signInBonus.description',
    subTitle4: 'signInBonus.description2',
    pointsText: 'signInBonus.pointsText',
    pointEarned: 100,
  },
  'With a message, OK disabled': {
    title: 'earnModal.title',
    message: 'Come back tomorrow for more.',
    disableOkButton: true,
  },
}

const questions = {
  'Unsaved changes': {
    title: 'Unsaved Changes',
    text: "You've made changes to your interests that have not been saved. Would you like to save or discard these changes?",
    captions: ['Discard', 'Save'],
  },
  'Long answers': {
    title: 'Do you want to leave without your reward?',
    text: 'It stays in your list. '.repeat(60),
    captions: ['Leave without saving', 'Go back to the reward'],
  },
}

const tallPicture =
  '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="900"><rect width="300" height="900" fill="gold"/></svg>'

const pictures = {
  'Wide picture': 'drawing-holiday.png',
  'Tall picture': `data:image/svg+xml;base64,${btoa(tallPicture)}`,
  'Missing picture': '',
}

export function ModalSection() {
  const { openDialogName, closeDialog, renderDialogButtons } = useDialogButtons()

  return (
    <>
      <Example caption="EarnPointsModal">
        {renderDialogButtons(earnDialogs)}
        {Object.entries(earnDialogs).map(([name, props]) => (
          <EarnPointsModal
            key={name}
            isVisible={openDialogName === name}
            onPress={closeDialog}
            {...props}
          />
        ))}
      </Example>
      <Example caption="MessageModal">
        {renderDialogButtons(questions)}
        {Object.entries(questions).map(([name, { captions, ...texts }]) => (
          <MessageModal
            key={name}
            isVisible={openDialogName === name}
            onClose={closeDialog}
            buttons={captions.map((caption) => ({ caption, onPress: closeDialog }))}
            {...texts}
          />
        ))}
      </Example>
      <Example caption="ImageModal">
        {renderDialogButtons(pictures)}
        {Object.entries(pictures).map(([name, uri]) => (
          <ImageModal
            key={name}
            isVisible={openDialogName === name}
            onPress={closeDialog}
            image={{ uri }}
          />
        ))}
      </Example>
    </>
  )
}
