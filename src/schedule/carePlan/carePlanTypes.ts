const carePlanTitles: Partial<Record<string, string>> = {
  CHEMOTHERAPY: 'Chemotherapy',
  RADIATION_THERAPY: 'Radiotherapy',
  IMMUNOTHERAPY: 'Immunotherapy',
  HORMONE_THERAPY: 'Hormone therapy',
  TARGETED_THERAPY: 'Targeted therapy',
  SURGERY: 'Surgery',
  UNCATEGORIZED: 'Not part of any care plan',
}

export const getCarePlanLabel = (type?: string | null) => carePlanTitles[type ?? ''] ?? ''
