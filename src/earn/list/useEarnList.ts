import { useState } from 'react'
import { loadEarnList } from '../../actions/activities/earnList'
import type { Activity } from '../../core/models/loyalty/Activity'
import { useAppSelector } from '../../store/hooks'
import { useLoading } from '../../ui/lists/useLoading'
import { useReloadOnReturn } from '../../ui/returns/useReloadOnReturn'
import { useReloadWhenOld } from '../../ui/returns/useReloadWhenOld'

/** The activities of the earn tab, the first of them featured. */
export function useEarnList() {
  const loading = useLoading((dispatch) => dispatch(loadEarnList()))
  useReloadOnReturn(loading)
  useReloadWhenOld(loading)
  const latestActivities = useAppSelector(({ loyalty }) => loyalty.userActivities)
  // Keeps the previous list during a refresh, because the interests are added to it last.
  const [activities, setActivities] = useState(latestActivities)
  if (!loading.isRefreshing && activities !== latestActivities) setActivities(latestActivities)

  // Remembers that the interests are answered, because closing an activity clears their results.
  const results = useAppSelector(({ surveyV2 }) => surveyV2.interestResults)
  const [hasAnsweredInterests, setAnsweredInterests] = useState(Boolean(results))
  if (results && !hasAnsweredInterests) setAnsweredInterests(true)

  const isAvailable = ({ extra_data }: Activity) =>
    !hasAnsweredInterests || extra_data?.type !== 'MY_INTEREST'
  const [featured, ...others] = activities.filter(isAvailable)
  return { loading, featured, others }
}
