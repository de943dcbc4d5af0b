import { API } from '../../foundation/http/API'
import { createPathTag } from '../../foundation/http/encode'

const path = createPathTag('/survey/api/v1')

export const SurveyService = {
  getSurvey: (surveyId: number | string) => API.get({ url: path`surveys/${surveyId}` }),

  submit: (body: unknown) => API.post({ url: path`survey/submit`, body }),

  submitQuiz: (body: unknown) => API.post({ url: path`quiz/submit`, body }),

  submitPoll: (body: unknown) => API.post({ url: path`poll/submit`, body }),

  getResponses: (surveyId: number | string) => API.get({ url: path`survey/${surveyId}/responses` }),
}
