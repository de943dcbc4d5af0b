import { useState } from 'react'
import { VeskOpenPageUrl } from '../../ilottery/pages/VeskOpenPageUrl'
import type { ScreenProps } from '../../ilottery/ScreenProps'
import { NeoWebviewComponent } from '../../ilottery/webViews/NeoWebviewComponent'
import type { PageHandlers } from '../../ilottery/webViews/pageBridge'
import { remoteConfig } from '../../platform/remoteConfig'
import { useAppSelector } from '../../store/hooks'
import { resetToHome } from '../signInCompletion'
import type { WebSignIn, WebSignInParams } from './useWebSignIn'

type Props = {
  navigation: ScreenProps<WebSignInParams>['navigation']
  signIn: WebSignIn
  siteCalls: PageHandlers
  siteToken: string
}

/** Where the iLottery vendor signs in a player of the site, or asks a new one to register. */
export function VendorPage({ navigation, signIn, siteCalls, siteToken }: Props) {
  const openPage = useAppSelector(({ veskPageSession }) => veskPageSession.openPage)
  const [useNative] = useState(() => remoteConfig.getNumber('APP_WINDOW_OPEN_USE_NATIVE') === 1)
  const show = () => signIn.update({ loading: false })

  return (
    <NeoWebviewComponent
      widget="loginRegister"
      widgetData={siteToken}
      isReady={!signIn.loading}
      termsUseNative={useNative}
      windowOpenUseNative={useNative}
      mvma={siteCalls}
      fwLoaded={show}
      onWidgetLoad={show}
      onSessionStatusUpdate={(status) => signIn.attempt().onNeoSessionStatusUpdate(status)}
      onWidgetCloseAlways={() => signIn.update({ loading: true })}
      onWidgetClose={() => signIn.attempt().onWidgetClose()}
      registrationAborted={() => resetToHome()}
      onLoginError={(failure) => {
        if (failure?.errorCode && failure.errorCode !== '204') signIn.update({ loginError: true })
      }}
      openPage={(data) => void VeskOpenPageUrl({ data, openPage, navigation })}
    />
  )
}
