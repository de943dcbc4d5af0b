import { API } from '../../foundation/http/API'
import { encodeValue } from '../../foundation/http/encode'

const base = '/survey/api/v1'

export const SurveyService = {
  getSurvey: (surveyId: number | string) =>
    API.get({ url: `${base}/surveys/${encodeValue(surveyId)}` }),

  submit: (body: unknown) => API.post({ url: `${base}/survey/submit`, body }),

  submitQuiz: (body: unknown) => API.post({ url: `${base}/quiz/submit`, body }),

  submitPoll: (body: unknown) => API.post({ url: `${base}/poll/submit`, body }),

  getResponses: (surveyId: number | string) =>
    API.get({ url: `${base}/survey/${encodeValue(surveyId)}/responses` }),
}
