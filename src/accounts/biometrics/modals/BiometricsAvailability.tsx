import { ModalButtons } from '@/ui/modal/ModalButtons'
import { AlertText } from '@/ui/text/AlertText'
import { LocalisedText } from '@/ui/text/LocalisedText'
import { VerticalSpacing } from '@/ui/theme/spacing'
import { BiometryModal } from '../components/BiometryModal'

type Props = {
  biometryName: string
  isOn: boolean
  isTurningOn: boolean
  hasFailed: boolean
  onTurnOn: () => void
  onSkip: () => void
}

export function BiometricsAvailability(props: Props) {
  const options = { biometryType: props.biometryName }

  return (
    <BiometryModal
      title="app.common.biometricsAvailabilityModal.title"
      buttons={
        !props.isOn && (
          <ModalButtons
            button={{
              isActive: !props.isTurningOn,
              onPress: props.onTurnOn,
              textOptions: options,
              title: 'app.common.biometricsAvailabilityModal.enable',
            }}
            link={{ onPress: props.onSkip, testID: 'skipBiometrics', title: 'app.general.skip' }}
          />
        )
      }
    >
      {props.isOn ? (
        <LocalisedText
          translationKey="app.common.biometricsAvailabilityModal.enabledMessage_html"
          options={options}
          typography="description"
          color="primary_purple"
          role="status"
          textAlign="center"
        />
      ) : (
        <>
          <LocalisedText
            translationKey="app.common.biometricsAvailabilityModal.description_html"
            options={options}
            typography="description"
            textAlign="center"
          />
          {props.hasFailed && (
            <AlertText
              translationKey="app.common.biometricsAvailabilityModal.error"
              options={options}
              typography="description"
              color="accent_redAlert"
              textAlign="center"
              marginTop={VerticalSpacing.s}
            />
          )}
        </>
      )}
    </BiometryModal>
  )
}
