import { API } from '../../foundation/http/API'

export type Feedback = {
  email: string
  firstName: string
  lastName: string
  subject: string
  body: string
}

export const MessagingService = {
  sendFeedback: (
    feedback: Feedback,
    additionalInfo?: unknown,
    recaptcha?: string,
    path = '/messaging/api/message/send-feedback-message',
  ) => API.post({ url: path, body: { parameters: { ...feedback, additionalInfo }, recaptcha } }),
}
