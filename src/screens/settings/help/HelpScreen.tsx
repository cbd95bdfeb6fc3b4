/*
 * Builds the help menu: the FAQ, mails to support, a recalculation of records, and ways to rate or
 * share the app. A row navigates, composes a mail or runs a task, and the QR code opens in a sheet
 * on this same screen. Rows depend on the configuration: an empty Consts.contact removes the
 * contact row and the whole group of mails, and an empty StoreLink removes the rating row.
 */
import { useRef } from 'react'
import { openShareSheet } from '#/features/share/openShareSheet'
import { SupportMails } from '#/features/support/supportMails'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Consts } from '#/services/constants'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { AppLink, Links, StoreLink } from '#/services/links'
import { icons, ScreenScrollView, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { DownloadCode } from './DownloadCode'

export default function HelpScreen({ navigation }: ScreenProps<'Help'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // The sheet is opened through its handle, so this screen needs no state for it. The ref is null
  // until the sheet has mounted, hence the `?.` where it is opened.
  const codeSheet = useRef<SheetHandle>(null)
  // Built inside the component because the titles follow the language and the first icon follows
  // the theme. `as const` keeps the icon types and names as literals instead of widening them to
  // string. The titles are the React keys of the rows, so they must differ from one another in
  // every translation.
  const mails = [
    {
      icon: { name: 'bug', color: colors.Red },
      title: t('help.bug_report'),
      onPress: SupportMails.composeBugReportEmail,
    },
    {
      icon: { type: 'MaterialCommunityIcons', name: 'account-alert' },
      title: t('help.account_issue'),
      onPress: SupportMails.composeAccountIssueEmail,
    },
    {
      icon: { type: 'MaterialCommunityIcons', name: 'face-agent' },
      title: t('help.other'),
      onPress: SupportMails.composeOtherSupportEmail,
    },
    {
      icon: { type: 'MaterialCommunityIcons', name: 'translate-off' },
      title: t('help.translation_issue'),
      onPress: SupportMails.composeTranslationIssuesEmail,
    },
  ] as const

  // The recalculation takes its function from getState() at the press, so this screen does not
  // subscribe to the workout log and is not rendered again when it changes. The work starts first,
  // and its result is what withSpinner receives. Failures of the recalculation and of opening the
  // store page both end in reportFailure, which keeps them from becoming unhandled rejections.
  return (
    <ScreenScrollView>
      <Row.Group variant="primary">
        <Row.Button
          icon={{ type: 'MaterialCommunityIcons', name: 'frequently-asked-questions' }}
          title="FAQ"
          onPress={() => navigation.navigate('FAQ')}
        />
        {Consts.contact !== '' && (
          <Row.Button
            icon={{ name: 'mail-outline' }}
            title={t('help.contact')}
            onPress={SupportMails.composeContactEmail}
          />
        )}
      </Row.Group>
      {Consts.contact !== '' && (
        <Row.Group variant="primary" title={t('help.still_need_help')}>
          {mails.map((mail) => (
            <Row.Button key={mail.title} {...mail} />
          ))}
        </Row.Group>
      )}
      <Row.Group variant="primary" title={t('help.troubleshooting')}>
        <Row.Button
          hideArrow
          icon={{ name: 'calculator' }}
          title={t('help.recalculate_records')}
          onPress={() =>
            withSpinner(useWorkoutLogStore.getState().recalculateProgresses()).catch(reportFailure)
          }
        />
      </Row.Group>
      <Row.Group
        variant="primary"
        title={t('help.support')}
        footerTitle={t('help.show_your_support')}
      >
        {StoreLink !== '' && (
          <Row.Button
            hideArrow
            icon={{ name: 'star-outline', color: colors.Yellow }}
            title={t('help.drop_five_star')}
            onPress={() => Links.openReviewAppPlatformStore().catch(reportFailure)}
          />
        )}
        <Row.Button
          hideArrow
          icon={icons.share}
          title={t('help.share_app_with_friends')}
          onPress={() => openShareSheet({ url: AppLink })}
        />
        <Row.Button
          hideArrow
          icon={icons.qrCode}
          title={t('help.share_qr_code_of_app')}
          onPress={() => codeSheet.current?.open()}
        />
      </Row.Group>
      <BottomSheet ref={codeSheet} headerOptions={{ title: t('help.share_qr_code_of_app') }}>
        <DownloadCode />
      </BottomSheet>
    </ScreenScrollView>
  )
}
