import type { Tokens } from 'marked'
import { useEffect, useState } from 'react'
import { Image, Pressable } from 'react-native'

const USUAL_SHAPE = 16 / 9

type Props = {
  image: Tokens.Image
  /** Where a press on the picture leads. */
  target?: string
  pressLink: (target: string) => void
}

/** A picture as wide as the text, in its own shape. */
export function Picture({ image, target, pressLink }: Props) {
  const [aspectRatio, setAspectRatio] = useState(USUAL_SHAPE)
  useEffect(() => {
    Image.getSize(
      image.href,
      (width, height) => width && height && setAspectRatio(width / height),
      () => {},
    )
  }, [image.href])

  const picture = (
    <Image
      accessibilityLabel={image.text}
      accessible={target === undefined}
      role="img"
      source={{ uri: image.href }}
      style={{ width: '100%', aspectRatio }}
    />
  )
  if (target === undefined) return picture
  return (
    <Pressable accessibilityLabel={image.text} role="link" onPress={() => pressLink(target)}>
      {picture}
    </Pressable>
  )
}
