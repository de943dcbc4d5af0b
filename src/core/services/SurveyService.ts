import { API } from '../../foundation/http/API'
import { pathsBelow } from '../../foundation/http/encode'

const at = pathsBelow('/survey/api/v1')

export const SurveyService = {
  getSurvey: (surveyId: number | string) => API.get({ url: at`surveys/${surveyId}` }),

  submit: (body: unknown) => API.post({ url: at`survey/submit`, body }),

  submitQuiz: (body: unknown) => API.post({ url: at`quiz/submit`, body }),

  submitPoll: (body: unknown) => API.post({ url: at`poll/submit`, body }),

  getResponses: (surveyId: number | string) => API.get({ url: at`survey/${surveyId}/responses` }),
}
